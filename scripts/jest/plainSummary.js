// One line that any reader of the log understands, whatever it knows of jest.
module.exports = class PlainSummary {
  onRunComplete(_, results) {
    console.log(`${results.numPassedTests} passed, ${results.numFailedTests} failed`)
  }
}
