import type { ComponentType } from 'react';
import { isPocApp } from '@tavreno/common/platform/buildConfig';

/** For what the stand-alone pay-rent app doesn't sell. */
export const hideInPocApp = <Props extends object>(Component: ComponentType<Props>) => {
  const OutsidePocApp = (props: Props) => (isPocApp() ? null : <Component {...props} />);
  return OutsidePocApp;
};
