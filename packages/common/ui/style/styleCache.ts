import type { StyleProp } from 'react-native';
import { StyleSheet } from 'react-native';

/** Makes a style, or a record of named styles, out of values alone. A finished one may stand in its place. */
export type StyleFactory<Params, Styles> = ((params: Params) => Styles) | Styles;

/** One component's merged style, kept until a watched value changes. */
export const createStyleCache = <Styles extends object>() => {
  let watched: readonly unknown[] | undefined;
  let merged: Styles;

  return <Params>(
    factory: StyleFactory<Params, Styles> | undefined,
    params: Params,
    style: StyleProp<object>,
    watch: readonly unknown[],
  ): Styles => {
    const before = watched;
    const unchanged =
      before?.length === watch.length && watch.every((value, index) => Object.is(value, before[index]));
    if (!unchanged) {
      const own = typeof factory === 'function' ? factory(params) : factory;
      merged = StyleSheet.flatten<object>([own, style]) as Styles;
      watched = watch;
    }
    return merged;
  };
};
