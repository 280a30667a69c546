import type { ListingRecord } from '../../listings/ListingRecord';
import { getSellerNavigator } from '../../shared/getSellerNavigator';
import { SCREENS } from '../../shared/SCREENS';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { hookNames } from '../../shared/sellerEvents';

const { SERVICE_SELL, TITLE_HOME } = SELLER_CONSTANTS;
const { OWNER_DASHBOARD: screen } = SCREENS;

interface PackageWish {
  /** Where the owner comes from. */
  from: string;
  hookName: string;
  /** The key of the package. */
  packageType?: string;
  serviceType?: string;
  isCommercial?: boolean;
  /** The listing that it is for. */
  item?: Partial<ListingRecord>;
}

/** Leads an owner from the home to what packages bring and cost. */
export const goToPackageInfoScreenWithPackages = ({
  from,
  hookName,
  serviceType = SERVICE_SELL,
  isCommercial = false,
  ...chosen
}: PackageWish): void =>
  getSellerNavigator()?.navigate('OWNER_PACKAGE_INFO_SCREEN', {
    ...chosen,
    from,
    originalSource: from,
    serviceType,
    isCommercial,
    blockedToggle: true,
    screen,
    hook_name: hookName,
    hook_screen: TITLE_HOME,
  });

/** The same for who has come for an expert’s help. */
export const goToPackageInfoScreen = (): void =>
  goToPackageInfoScreenWithPackages({
    from: hookNames.assistPlusBanner,
    hookName: hookNames.fieldAssistBanner,
  });
