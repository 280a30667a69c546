const isBrowser = (caller) => caller?.platform === 'web';

module.exports = (api) => {
  // A browser runs worklets in place, so their text for the phone's other runtimes is left out.
  const omitNativeOnlyData = api.caller(isBrowser);
  return {
    presets: ['module:@react-native/babel-preset'],
    plugins: [
      // The React Compiler sees the source as written, so it goes first; worklets are cut out last.
      ['babel-plugin-react-compiler', { target: '19' }],
      // Some libraries write `export * as name`, which the preset leaves as it is.
      '@babel/plugin-transform-export-namespace-from',
      ['react-native-worklets/plugin', { omitNativeOnlyData }],
    ],
  };
};
