import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { HttpError } from '@tavreno/common/platform/httpRequest';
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
  /** The package for which it may have been paid since. */
  readonly what?: string;
}

const whatOf = ({ id, productId, localityId }: ChosenPackage): string =>
  JSON.stringify([id, productId, localityId]);

/** These say nothing of the order itself: an ended login, an answer that took too long, too many requests. */
const UNDECIDED: readonly number[] = [401, 408, 429];

/** The back end has got it, and doesn’t want it. */
const isRefusal = (error: unknown): boolean =>
  error instanceof HttpError &&
  error.status >= 400 &&
  error.status < 500 &&
  !UNDECIDED.includes(error.status);

/** Leads a broker to the page on which a package is paid. What fails was told by the request. */
export const useBrokerPurchase = (cityUUID: string | undefined) => {
  const dispatch = useSellerDispatch();
  const navigation = useSellerNavigation();
  const profileID = useSellerSelector(UserSelectors.getProfileUuid) ?? '';
  const name = useSellerSelector(UserSelectors.getUserName) ?? '';
  const begun = useRef<Begun>(undefined);
  /** The package that is being ordered, and where. */
  const [ordering, setOrdering] = useState<{ item: ChosenPackage; cityUUID: string }>();
  const ordered = ordering?.cityUUID === cityUUID ? ordering?.item : undefined;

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
    const isUpdated = await createPromise<boolean | undefined>((resolve, reject) => {
      dispatch(updateOpportunityBroker({ body, resolve, reject }));
    }).catch((error: unknown) => (isRefusal(error) ? false : undefined));
    if (!isAwaited()) return;
    // Who has read that it is paid, and presses again, wants another one.
    if (isUpdated === false) begun.current = undefined;
    if (!isUpdated) return;
    begun.current = { cityUUID: first.cityUUID, id: Promise.resolve(opportunityId), what: whatOf(item) };
    navigation.navigate('SELLER_WEBVIEW_SCREEN', {
      url: SELLER_URLS.brokerDigitizationPackages(opportunityId),
      title: BROKER_SHOP_TEXTS.ORDER_TITLE,
      source: SELLER_CONSTANTS.WEBVIEW_SOURCE_BROKER_PACKAGES,
    });
  };

  const buy = (item: ChosenPackage): void => {
    if (ordered || !cityUUID) return;
    const now = { item, cityUUID };
    setOrdering(now);
    const { current: last } = begun;
    // Who comes back may have paid without knowing it: the same order can’t be paid twice. Another package needs its own.
    const isOwn = last && (last.what === undefined || last.what === whatOf(item));
    void order(item, isOwn ? last : begin(cityUUID)).finally(() =>
      setOrdering((latest) => (latest === now ? undefined : latest)),
    );
  };

  return { buy, ordered, profileID, name };
};
