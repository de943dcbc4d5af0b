/** Runs the code of the browser build in jsdom. */
module.exports = {
  preset: 'jest-expo/web',
  cacheDirectory: '<rootDir>/.cache/jest',
  setupFiles: ['<rootDir>/src/testing/browserStandIns.js'],
  setupFilesAfterEnv: ['<rootDir>/src/testing/setup.ts'],
  testMatch: ['<rootDir>/{src,sandbox,scripts}/**/*.test.{ts,tsx}'],
  moduleNameMapper: {
    '\\.(png|jpg|gif|ttf|otf|html)$': '<rootDir>/src/testing/packagedFile.js',
  },
}
