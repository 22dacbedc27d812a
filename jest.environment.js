const { testEnvironment } = require('jest-expo/android/jest-preset');

// A worker that has ended gives its large heap back piece by piece. On a busy machine that takes longer than the half
// second after which Jest calls it hung, so it leaves at once.
if (process.send) process.once('exit', () => process.exit());

module.exports = require(testEnvironment);
