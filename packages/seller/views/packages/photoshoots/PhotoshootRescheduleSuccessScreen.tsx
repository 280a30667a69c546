/*
 * Confirms that a photoshoot has been moved and offers the ways out. The success is tracked once
 * on mount. The cross, going back and the button all track a close event and leave through the
 * same navigation function; the cta in the event tells the button from the other two.
 */
import { useEffect, useEffectEvent } from 'react';
import CalendarCheck from 'lucide-react-native/icons/calendar-check';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import { ActionButton } from '@tavreno/common/ui/buttons/ActionButton';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { trackEvent } from '../../shared/analytics';
import { navigateToRequiredScreenSeller } from '../../shared/navigateToRequiredScreenSeller';
import { EA, EC } from '../../shared/sellerEvents';
import type { SellerState } from '../../shared/state/SellerState';
import { UserSelectors } from '../../shared/UserSelectors';
import { CloseIcon } from '../../shared/widgets/CloseIcon';
import { ZigZag } from '../brokerShop/ZigZag';
import type { PhotoshootRoutes } from './photoshootRoutes';
import { PHOTOSHOOT_TEXTS } from './PHOTOSHOOT_TEXTS';

const { GO_TO_DASHBOARD_PS, RESCHEDULED_SUCCESS, RESCHEDULED_SUCCESS_HEADER } = PHOTOSHOOT_TEXTS;

interface PhotoshootRescheduleSuccessScreenProps {
  route: { params?: PhotoshootRoutes['PHOTOSHOOT_RESCHEDULE_SUCCESS_SCREEN'] };
}

/** The photographer comes at the new time. */
export const PhotoshootRescheduleSuccessScreen = ({ route }: PhotoshootRescheduleSuccessScreenProps) => {
  const { getState } = useStore<SellerState>();
  // The listing id sits one level down, because the screen before hands over { params: { listingId
  // } } as the params of the route. If either level is missing, the event carries an empty string.
  const tell = (action: string, label?: { cta: string }): void =>
    trackEvent(EC.PS_RESCHEDULE, action, {
      ...label,
      listingId: String(route.params?.params?.listingId ?? ''),
      userId: UserSelectors.getProfileUuid(getState()) ?? '',
    });
  // An effect event sees the latest tell without being a dependency, so the effect below can keep
  // its empty list and a later render doesn't count the success again.
  const begin = useEffectEvent(() => tell(EA.SUCCESS));
  useEffect(() => begin(), []);

  // The cta is the word 'null', not a null value: no button was pressed, yet the key still holds a
  // string.
  const close = (): void => {
    tell(EA.CLOSE, { cta: 'null' });
    navigateToRequiredScreenSeller();
  };
  // The text of the button is also its cta, so changing that text changes what is tracked. The
  // event follows the navigation here; tell needs only the route it has captured and the store,
  // not a mounted screen.
  const goOn = (): void => {
    navigateToRequiredScreenSeller();
    tell(EA.CLOSE, { cta: GO_TO_DASHBOARD_PS });
  };
  return (
    <Screen
      contentStyle={styles.content}
      header={<CloseIcon onClose={close} />}
      onBack={close}
      testID="photoshootMoved"
    >
      <View style={styles.picture}>
        <CalendarCheck color={COLORS.green5} size={56} strokeWidth={1.4} />
      </View>
      <RoleText accessibilityRole="header" style={styles.title}>
        {RESCHEDULED_SUCCESS}
      </RoleText>
      <ZigZag />
      <RoleText style={styles.text} tone="quiet">
        {RESCHEDULED_SUCCESS_HEADER}
      </RoleText>
      <ActionButton
        activeOpacity={1}
        backgroundColor={COLORS.green5}
        containerStyle={styles.button}
        onPress={goOn}
        testID="photoshootMovedGoOn"
        title={GO_TO_DASHBOARD_PS}
      />
    </Screen>
  );
};

/**
 * The picture is a circle: the icon of 56 with a padding of 28 on both sides makes 112, and the
 * radius of 56 is half of that. If one of them changes, the others have to follow.
 */
const styles = StyleSheet.create({
  content: { alignItems: 'center', justifyContent: 'center', rowGap: 16, paddingHorizontal: 24 },
  picture: { padding: 28, borderRadius: 56, backgroundColor: '#e3f4ec' },
  title: { fontFamily: FONTS.appFontBold, fontSize: 22, lineHeight: 28, textAlign: 'center' },
  text: { textAlign: 'center' },
  button: { marginTop: 8, paddingHorizontal: 32 },
});
