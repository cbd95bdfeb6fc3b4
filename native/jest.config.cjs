const { resolve } = require('node:path')

// native/app.ts takes the app down itself.
process.env.RNTL_SKIP_AUTO_CLEANUP = 'true'

const SCRIPTS = '\\.[jt]sx?$'

function project(preset) {
  const { watchPlugins, passWithNoTests, maxWorkers, ...config } = preset
  const {
    [SCRIPTS]: [babelJest, babel],
    ...assets
  } = config.transform
  const [reactNativeSetup, expoSetup] = config.setupFiles
  return {
    ...config,
    rootDir: resolve(__dirname, '..'),
    roots: ['<rootDir>/native'],
    testMatch: ['<rootDir>/native/*.test.ts'],
    resolver: 'react-native-reanimated/jest/resolver.js',
    moduleNameMapper: {
      ...config.moduleNameMapper,
      // Metro follows a package's "react-native" entry; Jest would take the build for Node.
      '^pusher-js$': 'pusher-js/dist/react-native/pusher.js',
    },
    transform: {
      ...assets,
      '\\.m?[jt]sx?$': [
        babelJest,
        {
          ...babel,
          // The project has none, and looking for them takes time with every file.
          babelrc: false,
          configFile: false,
          // As Metro compiles for the phones: for Hermes, and a module runs when it is first used.
          caller: { ...babel.caller, engine: 'hermes' },
          presets: [[babel.presets[0], { lazyImports: true }]],
          plugins: ['@babel/plugin-transform-dynamic-import'],
        },
      ],
    },
    transformIgnorePatterns: [
      config.transformIgnorePatterns[0].replace(
        '(?!(',
        '(?!(@shopify|d3-|internmap|immer|uuid|uqr|reanimated-|',
      ),
      ...config.transformIgnorePatterns.slice(1),
      // Large, and ready to run as they are.
      '/ReactFabric-dev\\.js$',
      '/expo/virtual/streams\\.js$',
    ],
    // In the order of a phone's start: Expo builds on React Native's globals.
    setupFiles: [
      reactNativeSetup,
      '<rootDir>/native/device/engine.ts',
      expoSetup,
      'react-native-gesture-handler/jestSetup.js',
      '@shopify/flash-list/jestSetup.js',
      '<rootDir>/native/device/modules.ts',
    ],
    // Time passes only while no request is under way, so a slow machine changes nothing.
    fakeTimers: { enableGlobally: true, doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] },
  }
}

module.exports = {
  projects: [
    project(require('jest-expo/ios/jest-preset')),
    project(require('jest-expo/android/jest-preset')),
  ],
  maxWorkers: '100%',
  testSequencer: require.resolve('./byName.cjs'),
  // For a test that hangs. The first of each file also compiles the app.
  testTimeout: 300_000,
  // The app is not made to end: after a failed test it may leave a connection open.
  forceExit: true,
}
