package com.vantorix.cookies

import android.webkit.CookieManager
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** The cookies that the phone sends: requests and web views share them. */
class CookiesModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("VantorixCookies")

    AsyncFunction("set") { address: String, cookie: String ->
      CookieManager.getInstance().setCookie(address, cookie)
      CookieManager.getInstance().flush()
    }

    AsyncFunction("get") { address: String ->
      CookieManager.getInstance().getCookie(address) ?: ""
    }
  }
}
