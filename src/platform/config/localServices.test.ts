/**
 * Checks the base address that a phone derives from where its script was loaded.
 */
const mockScript = { scriptURL: '' }
jest.mock('@/platform/build', () => ({ isWeb: false }))
// What the compiler makes of the toolkit's `NativeModules` for a browser.
jest.mock('react-native-web/dist/exports/NativeModules', () => ({ SourceCode: { getConstants: () => mockScript } }))

test.each([
  ['http://192.168.1.5:8081/index.bundle?platform=ios&dev=true', 'http://192.168.1.5:4310'],
  ['file:///var/containers/Tavrix.app/main.jsbundle', 'http://localhost:4310'],
])('a phone whose script is %s', (scriptURL, base) => {
  // `localBase` is computed on import, so the script's address is set first and each case loads a
  // fresh copy of the module.
  mockScript.scriptURL = scriptURL
  jest.isolateModules(() => expect(jest.requireActual('./localServices').localBase).toBe(base))
})
