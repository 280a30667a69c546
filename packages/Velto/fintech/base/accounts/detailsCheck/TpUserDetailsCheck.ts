import type { StackNavigationProp } from '@react-navigation/stack';
import {
  PROFILE_ERRORS,
  type ProfileErrors,
} from '@tavreno/common/domain/accounts/details/profileDetailsParams';
import { getUser } from '@tavreno/common/domain/accounts/UserSelectors';
import type { UserState } from '@tavreno/common/frame/state/common/user';
import type { UserRecord } from '@tavreno/common/frame/state/common/userActions';
import type { Dispatch } from '@tavreno/common/frame/state/epics';
import { otherServicesStrings as strings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import type { SuiteState } from '../../shared/state/SuiteState';
import type { SuiteRoutes } from '../../shared/SuiteRoutes';

export interface UserDetailsCheckOptions {
  navigation: Pick<StackNavigationProp<SuiteRoutes>, 'navigate'>;
  dispatch: Dispatch<SuiteState>;
  /** Nobody needs an e-mail address. One that is given counts for the order, and isn't saved. */
  isTpFlow?: boolean;
}

type CommonUser = Pick<Partial<UserState>, 'data' | 'isLoggedIn'>;

/** What a purchase does meanwhile: once its buyer is known, and when they have given up. */
interface PurchaseHook {
  runCustomLogic?: () => void;
  runFallbackLogic?: () => void;
}

/** The user as the order needs them. */
interface Buyer {
  data: UserRecord;
}

/** The buyer has left a page that had to be filled in. */
export class BuyerLeft extends Error {
  override name = 'BuyerLeft';
}

/** Sees to it that whoever buys is logged in, and can be reached. */
export class TpUserDetailsCheck {
  constructor(private readonly options: UserDetailsCheckOptions) {}

  /** Leads through the login and the details form, where something is missing. Rejects when the user gives up. */
  async checkNamePhoneEmailAndProceed(user: CommonUser, hook: PurchaseHook = {}): Promise<Buyer> {
    try {
      const buyer = await this.completeDetails(await this.checkUserAndProceed(user));
      hook.runCustomLogic?.();
      return buyer;
    } catch (error) {
      hook.runFallbackLogic?.();
      throw error;
    }
  }

  /** Leads through the login alone. */
  checkUserAndProceed({ data, isLoggedIn }: CommonUser): Promise<Buyer> {
    if (isLoggedIn && data && !isEmpty(data)) return Promise.resolve({ data });
    return new Promise((resolve, reject) => {
      const onGone = (): void => {
        const now = this.readUser();
        if (now.isLoggedIn && now.data) resolve({ data: now.data });
        else reject(new BuyerLeft());
      };
      this.options.navigation.navigate('LOGIN_GATEWAY', { hideLoader: onGone });
    });
  }

  private async completeDetails(buyer: Buyer): Promise<Buyer> {
    const errors = this.findMissing(buyer.data);
    if (isEmpty(errors)) return buyer;
    // The form also closes once a number is verified: then something else may still be missing.
    return this.completeDetails(await this.openForm(errors));
  }

  private openForm(errors: ProfileErrors): Promise<Buyer> {
    return new Promise((resolve, reject) => {
      let completed: Buyer | undefined;
      this.options.navigation.navigate('PROFILE_DETAILS', {
        errors,
        isTpFlow: this.options.isTpFlow,
        postUpdateCallback: (update) => {
          completed = update;
        },
        onGone: () => {
          if (completed) resolve(completed);
          else reject(new BuyerLeft());
        },
      });
    });
  }

  private findMissing({ name, phone_number, email }: UserRecord): ProfileErrors {
    return {
      ...(!name?.trim() && { [PROFILE_ERRORS.NAME]: strings.NO_NAME_ERROR_MESSAGE }),
      ...(!phone_number && { [PROFILE_ERRORS.PHONE]: strings.NO_NUMBER_ERROR_MESSAGE }),
      ...(!email && !this.options.isTpFlow && { [PROFILE_ERRORS.EMAIL]: strings.NO_EMAIL_ERROR_MESSAGE }),
    };
  }

  private readUser(): CommonUser {
    return this.options.dispatch((_dispatch, getState) => getUser(getState()));
  }
}
