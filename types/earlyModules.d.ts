/** Runs a module of a loaded bundle, the first time that it is asked for. */
declare function __r(id: number): unknown;

/** Those still to run. The build finds them by opening every root, and names them in the common bundle's last line. */
declare var tavrenoEarlyModules: number[] | undefined;
