import type { ComponentType } from 'react';
import { isPocApp } from '@tavreno/common/platform/buildConfig';

/** Draws a component in the stand-alone pay-rent app, and nothing in the main one. */
export const withPayRentAppOnly = <Props extends object>(Component: ComponentType<Props>) => {
  const PayRentAppOnly = (props: Props) => (isPocApp() ? <Component {...props} /> : null);
  PayRentAppOnly.displayName = `withPayRentAppOnly(${Component.displayName ?? Component.name})`;
  return PayRentAppOnly;
};
