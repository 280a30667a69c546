/** The record in `config/` that a build is made with. Values with a host's or a key's name live only there. */
declare module 'tavreno-build-config' {
  const values: typeof import('../config/development.json');
  export default values;
}
