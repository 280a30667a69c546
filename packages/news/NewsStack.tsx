/*
 * Works out from the props which screen comes first and with what params, and opens the stack of
 * `newsScreens` there.
 */
import { ScreenStack } from '@tavreno/common/domain/shell/ScreenStack';
import { useBundleInfo } from '@tavreno/common/domain/shell/useBundleInfo';
import { getInitialRouteAndParams, type NewsProps } from './getInitialRouteAndParams';
import { newsScreens } from './newsScreens';

export const NewsStack = (props: NewsProps) => {
  const { route, params } = getInitialRouteAndParams(props);
  useBundleInfo('news', props.isDeeplink);
  return <ScreenStack initialParams={params} initialRoute={route} rows={newsScreens} />;
};
