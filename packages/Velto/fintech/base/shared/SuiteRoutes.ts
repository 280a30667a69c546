import type { JoinedRoutes } from '@tavreno/common/frame/navigation/ScreenRows';
import type { AccountsRoutes } from '../accounts/accountsRoutes';
import type { InsuranceRoutes } from '../insurance/insuranceRoutes';
import type { LendingRoutes } from '../lending/lendingRoutes';
import type { CheckoutRoutes } from '../payrent/checkout/checkoutRoutes';
import type { FilterRoutes } from '../search/filters/filterRoutes';
import type { PickerRoutes } from '../search/pickers/pickerRoutes';
import type { PropertyRoutes } from '../search/property/propertyRoutes';
import type { RequirementRoutes } from '../search/requirement/requirementRoutes';
import type { ResultsRoutes } from '../search/results/resultsRoutes';
import type { SavedRoutes } from '../search/saved/savedRoutes';
import type { LandingRoutes } from '../landing/landingRoutes';
import type { PayrentRoutes } from '../payrent/payrentRoutes';
import type { PremiumRoutes } from '../premium/premiumRoutes';
import type { RewardsRoutes } from '../rewards/rewardsRoutes';
import type { SupportRoutes } from '../support/supportRoutes';
import type { SuiteDeveloperRoutes } from '../shell/developer/suiteDeveloperRoutes';
import type { ShellRoutes } from '../shell/shellRoutes';
import type { UpdateRoutes } from '../shell/update/updateRoutes';
import type { TransactionsRoutes } from '../transactions/transactionsRoutes';

/** The suite's routes, and what each is opened with. A capability joins with a line. */
export type SuiteRoutes = JoinedRoutes<
  LandingRoutes &
    ShellRoutes &
    UpdateRoutes &
    SuiteDeveloperRoutes &
    PayrentRoutes &
    CheckoutRoutes &
    AccountsRoutes &
    SupportRoutes &
    RewardsRoutes &
    InsuranceRoutes &
    LendingRoutes &
    PremiumRoutes &
    PickerRoutes &
    FilterRoutes &
    ResultsRoutes &
    PropertyRoutes &
    SavedRoutes &
    RequirementRoutes &
    TransactionsRoutes
>;
