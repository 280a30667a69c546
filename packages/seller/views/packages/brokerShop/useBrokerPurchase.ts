import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { createPromise } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { SELLER_URLS } from '../../shared/SELLER_URLS';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { useSellerNavigation } from '../../shared/useSellerNavigation';
import { UserSelectors } from '../../shared/UserSelectors';
import { BROKER_SHOP_TEXTS } from './BROKER_SHOP_TEXTS';
import { brokerOrderOf, type ChosenPackage } from './brokerOrderOf';
import { createOpportunityBroker, updateOpportunityBroker, type Id } from './brokerShopActions';

/** The order that begins when a city is chosen. One that didn’t begin has no id. */
interface Begun {
  readonly cityUUID: string;
  readonly id: Promise<Id | undefined>;
}

/** Leads a broker to the page on which a package is paid. What fails was told by the request. */
export const useBrokerPurchase = (cityUUID: string | undefined) => {
  const dispatch = useSellerDispatch();
  const navigation = useSellerNavigation();
  const profileID = useSellerSelector(UserSelectors.getProfileUuid) ?? '';
  const name = useSellerSelector(UserSelectors.getUserName) ?? '';
  const begun = useRef<Begun>(undefined);
  /** The package that is being ordered. */
  const [ordered, setOrdered] = useState<ChosenPackage>();

  const begin = (where: string): Begun => {
    const id = createPromise<Id | undefined>((resolve, reject) => {
      dispatch(createOpportunityBroker({ cityUUID: where, resolve, reject }));
    }).catch(() => undefined);
    begun.current = { cityUUID: where, id };
    return begun.current;
  };

  const enter = useEffectEvent(begin);
  useEffect(() => {
    if (cityUUID) enter(cityUUID);
  }, [cityUUID]);

  const order = async (item: ChosenPackage, first: Begun): Promise<void> => {
    const isAwaited = (): boolean => begun.current?.cityUUID === first.cityUUID && navigation.isFocused();
    let opportunityId = await first.id;
    if (opportunityId === undefined && isAwaited()) opportunityId = await begin(first.cityUUID).id;
    if (opportunityId === undefined || !isAwaited()) return;
    const body = brokerOrderOf({ item, cityUUID: first.cityUUID, profileID, name, opportunityId });
    const isUpdated = await createPromise<boolean>((resolve, reject) => {
      dispatch(updateOpportunityBroker({ body, resolve, reject }));
    }).catch(() => false);
    if (!isUpdated || !isAwaited()) return;
    // It may be paid from now on: the next package needs an order of its own.
    begun.current = undefined;
    navigation.navigate('SELLER_WEBVIEW_SCREEN', {
      url: SELLER_URLS.brokerDigitizationPackages(opportunityId),
      title: BROKER_SHOP_TEXTS.ORDER_TITLE,
      source: SELLER_CONSTANTS.WEBVIEW_SOURCE_BROKER_PACKAGES,
    });
  };

  const buy = (item: ChosenPackage): void => {
    if (ordered || !cityUUID) return;
    setOrdered(item);
    void order(item, begun.current ?? begin(cityUUID)).finally(() => setOrdered(undefined));
  };

  return { buy, ordered, profileID, name };
};
