// The library's types cover its whole only; we load the few parts that we need.
declare module 'node-forge/lib/forge' {
  import forge from 'node-forge';
  export default forge;
}
