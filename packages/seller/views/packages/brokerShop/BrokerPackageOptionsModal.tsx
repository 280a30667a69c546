/*
 * Narrows a package down to one product, for letting or for selling, in one locality of a given
 * city, and shows what it costs there. Each choice of kind or locality sends a new price request
 * to the store, and the price is read back from there. The button becomes active once there are
 * both a locality and a price. It then closes the modal and passes on a copy of the package with
 * the chosen product, price and locality.
 */
import { useEffect, useRef, useState } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';
import { getFormattedPrice } from '@tavreno/common/shared/format/amountText';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { RadioGroup } from '@tavreno/common/ui/choices/RadioGroup';
import { TryAgain } from '@tavreno/common/ui/notices/TryAgain';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { getHeight } from '@tavreno/common/ui/theme/dimensions';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { BROKER_SHOP_TEXTS } from './BROKER_SHOP_TEXTS';
import { BrokerLocalitySearch } from './BrokerLocalitySearch';
import type { ChosenPackage } from './brokerOrderOf';
import { BrokerShopSelectors } from './brokerShop';
import { getBrokerProductInfo } from './brokerShopActions';
import { RENT, SALE, type BrokerLocality, type BrokerPackage } from './readBrokerShop';
import { ZigZag } from './ZigZag';

const {
  CONTINUE,
  FOR_SALE,
  NO_PRICE,
  NO_PRICE_YET,
  OPTIONS_CITY,
  OPTIONS_CITY_NOTE,
  OPTIONS_KIND,
  OPTIONS_LOCALITY,
  OPTIONS_TITLE,
  PRICE_FAILED,
  TAXES,
  TO_LET,
} = BROKER_SHOP_TEXTS;
const { getChosenPrice, getRequests } = BrokerShopSelectors;

/**
 * Runs parallel to the labels below: index 0 is rent with TO_LET, index 1 is sale with FOR_SALE.
 * Changing the order of one list alone would order the wrong product.
 */
const KINDS = [RENT, SALE];
/**
 * The key is the index into KINDS, which is what chooseKind works with.
 */
const KIND_OPTIONS = [TO_LET, FOR_SALE].map((label, key) => ({ key, label }));

interface PriceProps {
  /**
   * True once a locality is chosen, because no price is requested before that.
   */
  isAsked: boolean;
  onTryAgain: () => void;
}

/**
 * Whether anything was asked comes first, since the store’s price and state mean nothing for this
 * modal until then. An error is checked before the missing price, or the spinner would hide it.
 */
const Price = ({ isAsked, onTryAgain }: PriceProps) => {
  const price = useSellerSelector(getChosenPrice);
  const { status } = useSellerSelector(getRequests).price;
  if (!isAsked) return <RoleText style={styles.centred}>{NO_PRICE_YET}</RoleText>;
  if (status === 'error') return <TryAgain onPress={onTryAgain} text={PRICE_FAILED} />;
  // Undefined means that the price is still awaited, while 0 in the next check is an answer
  // without a price. Swapping the two would report a missing price during the wait.
  if (price === undefined) return <ActivityIndicator color={ROLES.light.accent} />;
  if (!price) return <RoleText style={styles.centred}>{NO_PRICE}</RoleText>;
  return (
    <View style={styles.price}>
      <RoleText style={styles.amount} testID="optionsPrice">
        {getFormattedPrice(price, true, false)}
      </RoleText>
      <RoleText style={styles.taxes} tone="quiet">
        {TAXES}
      </RoleText>
    </View>
  );
};

interface BrokerPackageOptionsModalProps {
  cityUUID: string;
  cityName: string;
  item: BrokerPackage;
  /** Who buys it. */
  profileID: string;
  name: string;
  navigateToWebReviewOrder: (item: ChosenPackage) => void;
  /**
   * Gets the order as whenGone and is expected to run it when the modal has closed.
   */
  onCloseModal: (closing: { whenGone?: () => void }) => void;
}

/** A package that costs differently to let and to sell, and from one locality to the next. */
export const BrokerPackageOptionsModal = ({
  cityUUID,
  cityName,
  item,
  navigateToWebReviewOrder,
  onCloseModal,
}: BrokerPackageOptionsModalProps) => {
  const dispatch = useSellerDispatch();
  // An index into KINDS, so the modal opens with rent selected.
  const [kind, setKind] = useState(0);
  const [locality, setLocality] = useState<BrokerLocality>();
  const price = useSellerSelector(getChosenPrice);
  const scroller = useRef<ScrollView>(null);
  // On a small phone the way on lies below.
  useEffect(() => {
    // Runs when the price changes to something other than 0, and brings the price and the button
    // into view.
    if (price) scroller.current?.scrollToEnd();
  }, [price]);
  const { rentId, resaleId, packageValidity } = item;
  // An index outside the list counts as rent.
  const saleType = KINDS[kind] ?? RENT;

  /** The price of the last question is the one on show. */
  const askForPrice = (place: BrokerLocality | undefined, type: string): void => {
    // Changing the kind before a locality is chosen asks nothing.
    if (!place) return;
    // Both product ids go along with the kind, and the durations are just that of this package,
    // such as [30].
    dispatch(
      getBrokerProductInfo({
        cityUUID,
        localityId: place.id,
        durationList: [packageValidity],
        saleType: type,
        rentId,
        resaleId,
        packageValidity,
      }),
    );
  };

  // Passes the place on directly, because the state set here is not readable until the next
  // render.
  const choose = (place: BrokerLocality): void => {
    setLocality(place);
    askForPrice(place, saleType);
  };
  const chooseKind = (next: number): void => {
    setKind(next);
    // Takes the kind from next, since saleType still holds the previous one at this point.
    askForPrice(locality, KINDS[next] ?? RENT);
  };
  const goOn = (): void => {
    // Repeats the condition that disables the button and assures the compiler that both values
    // exist below.
    if (!locality || !price) return;
    // With rentId 7 and resaleId 8, a sale gets productId 8. brokerOrderOf then orders that
    // product in place of the package’s own id, and the locality’s price replaces the general one.
    const chosen = {
      ...item,
      productId: saleType === SALE ? resaleId : rentId,
      discountedPrice: price,
      localityId: locality.id,
    };
    // The order isn’t started here but handed over, so that the next screen doesn’t open while the
    // modal is still up.
    onCloseModal({ whenGone: () => navigateToWebReviewOrder(chosen) });
  };

  // Taps have to get through while the keyboard is open, or the first press on a locality found
  // would just close the keyboard. The height limit of 80% of the window makes longer content
  // scroll.
  return (
    <ScrollView
      ref={scroller}
      contentContainerStyle={styles.content}
      keyboardShouldPersistTaps="handled"
      style={{ maxHeight: 0.8 * getHeight() }}
      testID="packageOptions"
    >
      <View style={styles.heading}>
        <RoleText kind="heading" style={styles.title}>
          {OPTIONS_TITLE}
        </RoleText>
        <ZigZag />
      </View>
      <RoleText tone="quiet">{OPTIONS_KIND}</RoleText>
      <RadioGroup data={KIND_OPTIONS} onChange={chooseKind} selectedId={kind} />
      <RoleText tone="quiet">{OPTIONS_CITY}</RoleText>
      <View style={styles.city}>
        <RoleText style={styles.cityName}>{cityName}</RoleText>
      </View>
      <RoleText style={styles.note} tone="quiet">
        {OPTIONS_CITY_NOTE}
      </RoleText>
      <RoleText tone="quiet">{OPTIONS_LOCALITY}</RoleText>
      <BrokerLocalitySearch cityUUID={cityUUID} onChoose={choose} />
      {locality && <RoleText style={styles.chosen}>{locality.name}</RoleText>}
      <Price isAsked={locality !== undefined} onTryAgain={() => askForPrice(locality, saleType)} />
      <PrimaryButton
        disabled={!locality || !price}
        onPress={goOn}
        style={styles.button}
        testID="packageOptionsDone"
        title={CONTINUE}
      />
    </ScrollView>
  );
};

/**
 * The city is faint because it is fixed here: it can be changed on the page behind, not in the
 * modal.
 */
const styles = StyleSheet.create({
  content: { rowGap: 12, padding: 20, paddingTop: 32, backgroundColor: ROLES.light.card },
  heading: { alignItems: 'center', rowGap: 6 },
  title: { fontSize: 19, lineHeight: 24, textAlign: 'center' },
  city: { paddingBottom: 8, borderBottomWidth: 1, borderBottomColor: ROLES.light.line },
  cityName: { fontFamily: FONTS.appFontMedium, fontSize: 18, lineHeight: 24, opacity: 0.4 },
  note: { fontSize: 13, lineHeight: 18, textAlign: 'center' },
  chosen: FONTS.getFontStyle('500'),
  price: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'center', columnGap: 8 },
  amount: { fontFamily: FONTS.appFontMedium, fontSize: 24, lineHeight: 30 },
  taxes: { fontSize: 16 },
  centred: { fontSize: 15, textAlign: 'center' },
  button: { alignSelf: 'center', width: '90%' },
});
