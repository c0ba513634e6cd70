// Only the printed figures matter here, not Jest's own lines.
module.exports = class Figures {
  onTestResult(_test, result) {
    if (result.failureMessage) process.stderr.write(`${result.failureMessage}\n`);
  }
};
