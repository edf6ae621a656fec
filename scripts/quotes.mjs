/** How long the app's engines take for a swap quote, in a market as large as it may become. */

const market = { coins: 24, pools: 200, books: 60, levels: 50, hops: 3 };
const WARM_UP = 100;
const QUOTES = 300;

const average = values => values.reduce((sum, value) => sum + value) / values.length;

/** The ms that the slowest engine needs on average. `load` reads a module of the project. */
export function measureQuotes(load) {
  const { makeRandom } = load('../sandbox/core/random.ts');
  const { openExampleMarket } = load('../src/features/swap/quote/engines/example.ts');
  const { EventPool } = load('../src/core/market/EventPool.ts');
  const engines = load('../src/features/swap/quote/engines/ammSwapCalculator.ts');
  const random = makeRandom(1);
  const { coins, usd } = openExampleMarket(random.next, market);

  const quote = (version, at) => {
    const sourceCoin = random.pick(coins);
    const destinationCoin = random.pick(coins.filter(coin => coin !== sourceCoin));
    const [known, calculate] =
      at % 2 ? ['sourceAmount', 'calculateDestinationDataAmm'] : ['destinationAmount', 'calculateSourceDataAmm'];
    const amount = random.between(10, 10_000) / usd[at % 2 ? sourceCoin : destinationCoin];
    const params = {
      ...{ sourceCoin, destinationCoin, [known]: amount.toFixed(8) },
      orderBooksMap: EventPool.orderBooks.getState().states,
      testingFeatures: { amm_swapper_version_fe: version },
    };
    const before = process.cpuUsage(); // what else the machine does is not counted
    engines[calculate](params);
    const { user, system } = process.cpuUsage(before);
    return (user + system) / 1000;
  };
  const averages = ['3', '4', '4.2', 'pools'].map(version => {
    const times = Array.from({ length: WARM_UP + QUOTES }, (_, at) => quote(version, at));
    return average(times.slice(WARM_UP));
  });
  return Math.max(...averages);
}
