import ExpoModulesCore

/// The cookies that the phone's requests send.
public class CookiesModule: Module {
  public func definition() -> ModuleDefinition {
    Name("VantorixCookies")

    AsyncFunction("set") { (address: URL, cookie: String) in
      for one in HTTPCookie.cookies(withResponseHeaderFields: ["Set-Cookie": cookie], for: address) {
        HTTPCookieStorage.shared.setCookie(one)
      }
    }

    AsyncFunction("get") { (address: URL) -> String in
      let all = HTTPCookieStorage.shared.cookies(for: address) ?? []
      return all.map { "\($0.name)=\($0.value)" }.joined(separator: "; ")
    }
  }
}
