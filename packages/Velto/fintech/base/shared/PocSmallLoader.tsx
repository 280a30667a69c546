import { FullAnimation, LoaderCover } from '@tavreno/common/ui/loaders/LoaderCover';
import { GlobalLoadingSelectors } from './selectors/GlobalLoadingSelectors';
import { useSuiteSelector } from './state/useSuiteSelector';
import { VELTO_IMAGES } from './VELTO_IMAGES';

/** Covers its parent while the pay-rent screens, or its owner, wait for something. */
export const PocSmallLoader = ({ loading = false }: { loading?: boolean }) => {
  const isPocLoading = useSuiteSelector(GlobalLoadingSelectors.getisPOCSmallLoader);
  return loading || isPocLoading ? (
    <LoaderCover testID="center_loader">
      <FullAnimation source={VELTO_IMAGES.pocNewLoader} />
    </LoaderCover>
  ) : null;
};
