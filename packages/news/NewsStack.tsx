import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { PocCardHookActions } from '@tavreno/common/domain/campaigns/PocCardHookActions';
import { ScreenStack } from '@tavreno/common/domain/shell/ScreenStack';
import { useBundleInfo } from '@tavreno/common/domain/shell/useBundleInfo';
import { getInitialRouteAndParams, type NewsProps } from './getInitialRouteAndParams';
import { newsScreens } from './newsScreens';

export const NewsStack = (props: NewsProps) => {
  const { route, params } = getInitialRouteAndParams(props);
  const dispatch = useDispatch();

  useBundleInfo('news', props.isDeeplink);
  useEffect(() => {
    dispatch(PocCardHookActions.fetchContentData());
  }, [dispatch]);

  return <ScreenStack initialParams={params} initialRoute={route} rows={newsScreens} />;
};
