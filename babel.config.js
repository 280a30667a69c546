// The React Compiler sees the source as written, so it goes first; worklets are cut out last.
module.exports = {
  presets: ['module:@react-native/babel-preset'],
  plugins: [['babel-plugin-react-compiler', { target: '19' }], 'react-native-worklets/plugin'],
};
