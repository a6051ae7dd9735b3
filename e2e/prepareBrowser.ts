// The npm package's browser is unpacked as it first starts, and test files that start at once would meet half of it.
import { launchBrowser } from './browser'

void launchBrowser().then((browser) => browser.close())
