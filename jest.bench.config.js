module.exports = {
  ...require('./jest.config'),
  reporters: ['<rootDir>/bench/reporter.js'],
  testMatch: ['<rootDir>/src/**/*.bench.{ts,tsx}'],
  maxWorkers: 1,
};
