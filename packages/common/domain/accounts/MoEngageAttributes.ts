/*
 * Hands what is known of a person to the native bridge. Where a call takes a value, `unlessEmpty`
 * stands before it and drops the call if the value is empty, so the host isn't told of it. A
 * logout has no value and goes straight through.
 */
import type { UserRecord } from '../../frame/state/common/userActions';
import { NewBridgeModule } from '../../platform/NewBridgeModule';
import { isEmpty } from '../../shared/utilities/isEmpty';

const unlessEmpty =
  <Value>(tell: (value: Value) => void) =>
  (value: Value): void => {
    if (!isEmpty(value)) tell(value);
  };

/** What the campaigns know of a person. */
export const MoEngageAttributes = {
  setSearchCityAttribute: unlessEmpty((city: string) => NewBridgeModule.setSearchCityAttribute(city)),
  manageUserLogin: unlessEmpty(({ message: _message, ...user }: UserRecord) =>
    NewBridgeModule.manageUserLogin({ userData: JSON.stringify(user) }),
  ),
  // The optional call does nothing on a host that lacks this method, where a plain call would
  // throw.
  moEngageLogout: (): void => NewBridgeModule.moEngageLogout?.(),
  setCustomerTypeAttribute: unlessEmpty((type: string) => NewBridgeModule.setCustomerTypeAttribute(type)),
  setMonetisationStatusAttribute: unlessEmpty((status: string) =>
    NewBridgeModule.setMonetisationStatusAttribute(status),
  ),
};
