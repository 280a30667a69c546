/*
 * Tells the seller that they aren’t where the listing lies, and lets them choose another locality
 * for it or put the verification off. Choosing closes the sheet, goes to the selection screen and
 * opens the sheet again when that screen unmounts; confirming then sends the choice and shows how
 * it went. The choice and its outcome live in this component, so it has to stay mounted while the
 * sheet is closed.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import MapPinOff from 'lucide-react-native/icons/map-pin-off';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { HttpError } from '@tavreno/common/platform/httpRequest';
import { textOf } from '@tavreno/common/shared/utilities/answerFields';
import { createPromiseDispatch } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { Sheet } from '@tavreno/common/ui/sheets/Sheet';
import { useSheet } from '@tavreno/common/ui/sheets/useSheet';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { SELLER_CONSTANTS } from '../../../shared/SELLER_CONSTANTS';
import { useSellerDispatch } from '../../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../../shared/state/useSellerSelector';
import { useSellerNavigation } from '../../../shared/useSellerNavigation';
import { backendSays } from '../../backendSays';
import { PanelButtons } from '../PanelButtons';
import { openVerifyLater } from '../reminder/openVerifyLater';
import { SVSelector } from '../selfVerification';
import { changeSVLocation } from '../selfVerificationActions';
import { SV_TEXTS } from '../SV_TEXTS';

interface SVMismatchSheetProps {
  /** Of the listing. */
  id: string;
  service: string;
  /**
   * The parent owns this state. The sheet only asks for changes through setOpen.
   */
  isOpen: boolean;
  setOpen: (isOpen: boolean) => void;
}

/**
 * Set only when the selection screen gives both fields, so a chosen locality is always complete
 * enough to send.
 */
interface Locality {
  uuid: string;
  name: string;
}

/** The seller isn’t where the listing lies. It may lie elsewhere, or they come back another day. */
export const SVMismatchSheet = ({ id, service, isOpen, setOpen }: SVMismatchSheetProps) => {
  const dispatch = useSellerDispatch();
  const navigation = useSellerNavigation();
  const { locality: listed = '', cityUuid } = useSellerSelector(SVSelector.getListingDetails);
  // Once there is a changed name, it is shown in place of the listed one.
  const { name: changed } = useSellerSelector(SVSelector.getLocationChangeData);
  const [locality, setLocality] = useState<Locality>();
  // An empty text means that there is nothing to tell, and hides the line.
  const [outcome, setOutcome] = useState('');
  const [isBusy, setBusy] = useState(false);
  // Passes the closing on to the parent. Otherwise isOpen would stay true, and asking for true
  // again after the selection would change nothing.
  const sheet = useSheet({ isOpen, onClosed: () => setOpen(false) });

  // The selection screen is opened from the callback handed to close, rather than beside it.
  // Without a city, the search gets undefined instead of an empty identifier.
  const choose = (): void =>
    sheet.close('caller', () =>
      navigation.navigate('LOCALITY_SELECTION_SCREEN', {
        apiParams: { polygon_uuid: cityUuid || undefined, full_name: true },
        placeholder: SV_TEXTS.LOCALITY_HINT,
        onSelect: ({ uuid, name }) => {
          // An incomplete answer keeps the earlier choice, but the old outcome is cleared either
          // way, since it belonged to the previous attempt.
          if (uuid && name) setLocality({ uuid, name });
          setOutcome('');
        },
        // Tied to the unmounting and not to a choice, so the sheet also comes back when the seller
        // returns without choosing.
        onUnMountScreen: () => setOpen(true),
      }),
    );

  const confirm = async (): Promise<void> => {
    // Matches the disabled button, and lets the compiler know that there is a locality to send.
    if (!locality) return;
    setBusy(true);
    try {
      // Waits for the action to settle: a refusal lands in the catch below, and only a success
      // goes on to the next line.
      await createPromiseDispatch(changeSVLocation, dispatch, { id, service, locality });
      // If they are there now, the sheet closes.
      setOutcome(SV_TEXTS.STILL_AWAY);
    } catch (error) {
      // The backend’s own words come first, and the general text stands in when it gives none.
      setOutcome(backendSays(error as HttpError) || SV_TEXTS.LOCATION_REFUSED);
    }
    // The catch doesn’t throw again, so this is reached after a refusal too, and the button can be
    // pressed once more.
    setBusy(false);
  };

  return (
    <Sheet
      footer={
        <View style={styles.footer}>
          <PanelButtons
            main={{
              title: SV_TEXTS.CONFIRM,
              disabled: !locality,
              isBusy,
              // The promise can be dropped here, because confirm turns a refusal into a text
              // itself.
              onPress: () => void confirm(),
              testID: 'svConfirmPlace',
            }}
            other={{
              title: SELLER_CONSTANTS.EXIT,
              // Leaving doesn’t need a chosen locality. The sheet is closed first, and the panel
              // for verifying later is opened from its callback.
              onPress: () => sheet.close('caller', () => openVerifyLater({ id, service })),
              testID: 'svLeavePlace',
            }}
          />
        </View>
      }
      sheet={sheet}
    >
      <View style={styles.content} testID="svMismatch">
        <View style={styles.title}>
          <MapPinOff color={ROLES.light.danger} size={24} />
          <RoleText kind="heading" style={styles.grows}>
            {SV_TEXTS.NOT_AT_HOME}
          </RoleText>
        </View>
        <RoleText tone="quiet">{SV_TEXTS.NOT_AT_HOME_TEXT}</RoleText>
        <View style={styles.listed}>
          <RoleText tone="quiet">{SV_TEXTS.LISTED_IN}</RoleText>
          <RoleText numberOfLines={1} style={styles.locality}>
            {textOf(changed) || listed}
          </RoleText>
        </View>
        <PressArea onPress={choose} style={styles.field} testID="svChooseLocality">
          <RoleText numberOfLines={1} style={styles.grows} tone={locality ? 'text' : 'quiet'}>
            {locality?.name ?? SV_TEXTS.LOCALITY_HINT}
          </RoleText>
          <ChevronRight color={ROLES.light.quiet} size={18} />
        </PressArea>
        {outcome !== '' && (
          <RoleText accessibilityLiveRegion="polite" testID="svPlaceOutcome" tone="danger">
            {outcome}
          </RoleText>
        )}
      </View>
    </Sheet>
  );
};

const styles = StyleSheet.create({
  content: { rowGap: 12, paddingHorizontal: 16, paddingBottom: 16 },
  title: { flexDirection: 'row', alignItems: 'center', columnGap: 10 },
  grows: { flex: 1 },
  listed: { flexDirection: 'row', columnGap: 6 },
  locality: { flexShrink: 1, maxWidth: 210, fontFamily: FONTS.appFontMedium },
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 8,
    minHeight: 48,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: ROLES.light.line,
    borderRadius: 8,
  },
  footer: { paddingHorizontal: 16, paddingBottom: 16 },
});
