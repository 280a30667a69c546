/*
 * Shows a manager’s photo, rating, availability, number and facts, with ways to call, write or ask
 * for a call back. `TpRmCard` reads everything from `data` and leaves out what is missing.
 * `useCallBack` joins that data with the store to learn whether a request is running or already
 * made, and sends a new one. Results and failures of a request are told by toast, not in the card.
 */
import Phone from 'lucide-react-native/icons/phone';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { HttpError } from '@tavreno/common/platform/httpRequest';
import { openUrl } from '@tavreno/common/platform/openUrl';
import { onCallClick } from '@tavreno/common/shared/utilities/contactLinks';
import { createPromiseDispatch } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { Generic } from '@tavreno/common/ui/theme/tokens/Generic';
import { SubTitles, Titles } from '@tavreno/common/ui/theme/tokens/typography';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { useSuiteDispatch } from '../../shared/state/useSuiteDispatch';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { commonStrings } from '../dashboard/dashboardStrings';
import { PREMIUM_PLAN_IMAGES } from '../kit/PREMIUM_PLAN_IMAGES';
import { getRequestCallbackForRm, seTpLoaderTypes } from '../premiumPlanActions';
import { refusalOf } from '../requests/refusalOf';
import { showTpEpicToast } from '../requests/showTpEpicToast';
import type { RmDetails } from '../state/buyerTypes';
import { TP_LOADERS_TYPE } from '../state/TP_LOADERS_TYPE';
import { TpAnchoredPopover, type TpAnchoredPopoverHandle } from './TpAnchoredPopover';
import { TpLabelWithIcon } from './TpLabelWithIcon';
import { TpOnlineStatus } from './TpOnlineStatus';
import { TpProfilePlaceholder } from './TpProfilePlaceholder';
import { TpRmButtonRow } from './TpRmButtonRow';
import { TpRmMenu } from './TpRmMenu';
import { TpThreeDots } from './TpThreeDots';

/**
 * Exactly ten digits, which means a number written without its country code.
 */
const INDIAN = /^\d{10}$/;

/**
 * Non-digits go first, so that the test sees the bare number. "9000000000" has ten digits and gets
 * 91 in front; "+91 90000 00000" becomes 919000000000, has twelve and stays as it is. Both end in
 * the same chat.
 */
const chatAddress = (phone: string): string => {
  const digits = phone.replace(/\D/g, '');
  return `https://wa.me/${INDIAN.test(digits) ? '91' : ''}${digits}`;
};

/**
 * One key for three uses: switching the loader on, going along with the request, and finding it in
 * `loaderTypes`. They must match, or the button won’t show the request that runs.
 */
const loader = TP_LOADERS_TYPE.rm_callback;

/** A buyer asks for a call once. */
const useCallBack = ({ orderId, conciergeId, requestCallbackEnabled }: RmDetails) => {
  const dispatch = useSuiteDispatch();
  const isLoading = useSuiteSelector(({ tenantMonitization }) =>
    tenantMonitization.loaderTypes.includes(loader),
  );
  // Either source is enough: the flag in the store, or data that doesn’t allow a request. A
  // missing `requestCallbackEnabled` counts as not allowed, so a card without data shows the call
  // as requested.
  const isRequested = useSuiteSelector(
    ({ tenantMonitization }) => tenantMonitization.isRmCallbackRequested || !requestCallbackEnabled,
  );
  const confirm = (): void => void dispatch(showNewToast(commonStrings.YOUR_REQUEST_FOR_CALLBACK));

  const ask = async (): Promise<void> => {
    if (isLoading) return;
    // The button only looks disabled, so a second press lands here and repeats the confirmation
    // without a new request.
    if (isRequested) return confirm();
    // Comes before the request, so the button shows its loader from the start.
    dispatch(seTpLoaderTypes({ loader }));
    try {
      await createPromiseDispatch(getRequestCallbackForRm, dispatch, {
        body: { orderId, conciergeId },
        loaderConfig: { loader },
      });
      confirm();
    } catch (error) {
      // Errors of other kinds end here without a toast.
      if (error instanceof HttpError) dispatch(showTpEpicToast(refusalOf(error)));
    }
  };
  return { isLoading, isRequested, ask };
};

interface TpRmCardProps {
  data?: RmDetails;
  /** Only shows what such a card looks like. */
  isDummy?: boolean;
}

/** A buyer’s relationship manager, and all ways to them. */
export const TpRmCard = ({ data = {}, isDummy = false }: TpRmCardProps) => {
  // These defaults stand in for undefined, not for null. The `text` of each fact is also its React
  // key, so the texts within one card must differ.
  const { name = '', phoneNumber: phone = '', conciergeMetaData: facts = [] } = data;
  const dispatch = useSuiteDispatch();
  // The popover keeps its own open state and is told to show or hide through this handle, so
  // opening the menu doesn’t render the card again. A choice in the menu hides it.
  const menu = useRef<TpAnchoredPopoverHandle>(null);
  const callBack = useCallBack(data);

  const write = async (): Promise<void> => {
    try {
      await openUrl(chatAddress(phone));
    } catch {
      // There is no server answer to quote here, so the toast is called without a message.
      dispatch(showTpEpicToast());
    }
  };

  // A sample card has no test id and no menu, so a search for `tpRmCard` finds real ones alone. A
  // rating of 0 hides the badge just as a missing one does.
  return (
    <View testID={isDummy ? undefined : 'tpRmCard'}>
      <View style={styles.top}>
        <TpProfilePlaceholder
          hideRating={!data.avgRating}
          profileImage={data.conciergeImageUrl || PREMIUM_PLAN_IMAGES.manager}
          rateCount={data.avgRating}
        />
        <View style={styles.texts}>
          <BaseText look={styles.name}>
            {name}
            <BaseText look={styles.role}>{` ${commonStrings.IS_YOUR_MANAGER}`}</BaseText>
          </BaseText>
          {data.todayAvailability ? (
            <TpOnlineStatus statusColor={data.availabilityIconColor} title={data.todayAvailability} />
          ) : null}
          {phone ? (
            <PressArea
              accessibilityLabel={`Call ${name}, ${phone}`}
              hitSlop={8}
              onPress={() => void onCallClick(phone)()}
              style={styles.phone}
              testID="rmCall"
            >
              <Phone color={COLORS.white} size={14} />
              <BaseText look={styles.number}>{phone}</BaseText>
            </PressArea>
          ) : null}
        </View>
        {!isDummy && (
          <TpAnchoredPopover
            ref={menu}
            button={
              <PressArea
                accessibilityLabel="More about your manager"
                hitSlop={12}
                onPress={() => menu.current?.show()}
                testID="rmMenu"
              >
                <TpThreeDots />
              </PressArea>
            }
            source="rmMenuBox"
          >
            <TpRmMenu data={data} onChoice={() => menu.current?.hide()} />
          </TpAnchoredPopover>
        )}
      </View>
      {facts.length > 0 && (
        <View style={styles.facts}>
          {facts.map(({ imageUrl, text }) => (
            <TpLabelWithIcon key={text} icon={imageUrl} title={text} />
          ))}
        </View>
      )}
      <TpRmButtonRow
        isButton2Disable={callBack.isRequested}
        isDummy={isDummy}
        isLoader2={callBack.isLoading}
        onBtn1={() => void write()}
        onBtn2={() => void callBack.ask()}
        title1={commonStrings.WHATSAPP}
        title2={callBack.isRequested ? commonStrings.CALL_REQUESTED : commonStrings.GET_CALLBACK}
      />
    </View>
  );
};

/**
 * `texts` takes the width left between photo and menu, which keeps the dots at the right edge and
 * makes a long name wrap.
 */
const styles = StyleSheet.create({
  top: { flexDirection: 'row', gap: 14 },
  texts: { flex: 1, gap: 6 },
  name: { ...Titles.t16_500, lineHeight: 21, color: COLORS.white },
  role: { ...SubTitles.s14_400, lineHeight: 21, color: Generic.white80 },
  phone: { flexDirection: 'row', alignItems: 'center', gap: 8, alignSelf: 'flex-start' },
  number: { ...SubTitles.s14_400, color: COLORS.white },
  facts: { gap: 8, marginTop: 14 },
});
