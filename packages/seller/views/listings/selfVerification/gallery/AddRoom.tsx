/*
 * Lets the seller add a room to the plan: a button opens a sheet, and the form in it checks the
 * name against the rooms in the store. Saving dispatches the tidied name and closes the sheet. The
 * gallery reads the same plan from the store, so nothing is handed back to it.
 */
import Plus from 'lucide-react-native/icons/plus';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { FormInput } from '@tavreno/common/ui/fields/FormInput';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { BottomSheetHost } from '../../../shared/sheets/BottomSheetHost';
import { useSellerDispatch } from '../../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../../shared/state/useSellerSelector';
import { SVSelector } from '../selfVerification';
import { addSVRoom } from '../selfVerificationActions';
import { SV_TEXTS } from '../SV_TEXTS';

const { ADD, ADD_ROOM, ROOM_EXISTS, ROOM_NAME } = SV_TEXTS;
/**
 * Limits what is typed, before spaces are tidied away.
 */
const LONGEST = 30;

const RoomForm = ({ onDone }: { onDone: () => void }) => {
  const dispatch = useSellerDispatch();
  const plan = useSellerSelector(SVSelector.getCameraConfig);
  const [typed, setTyped] = useState('');
  // Outer spaces go and inner ones shrink to one: "  Guest   room " becomes "Guest room". Spaces
  // alone give an empty name, which keeps the button disabled.
  const name = typed.trim().replaceAll(/\s+/g, ' ');
  // Capitals don't make a new room: with "Kitchen" in the plan, "kitchen" is taken. Names must
  // differ, as the gallery uses them as keys and in its test IDs.
  const isTaken = plan.some((room) => room.name.toLowerCase() === name.toLowerCase());
  // Doesn't check the name itself; it relies on the button being disabled for an empty or taken
  // one.
  const add = (): void => {
    dispatch(addSVRoom({ name }));
    onDone();
  };
  return (
    <View style={styles.form} testID="svRoomForm">
      <RoleText kind="heading">{ADD_ROOM}</RoleText>
      <FormInput
        autoFocus
        maxlength={LONGEST}
        onChangeText={setTyped}
        placeholder={ROOM_NAME}
        resourceId="svRoomName"
        type="generic"
      />
      {isTaken && (
        <RoleText accessibilityLiveRegion="polite" kind="note" tone="danger">
          {ROOM_EXISTS}
        </RoleText>
      )}
      <PrimaryButton disabled={!name || isTaken} onPress={add} testID="svSaveRoom" title={ADD} />
    </View>
  );
};

/** A home may have more than the usual rooms. */
export const AddRoom = () => {
  // Saving and dismissing the sheet both end in close, so the button can open it again after
  // either.
  const [isOpen, setOpen] = useState(false);
  const close = (): void => setOpen(false);
  return (
    <>
      <PressArea onPress={() => setOpen(true)} style={styles.button} testID="svAddRoom">
        <Plus color={ROLES.light.accent} size={20} />
        <RoleText tone="accent">{ADD_ROOM}</RoleText>
      </PressArea>
      <BottomSheetHost isModalVisible={isOpen} onClose={close}>
        <RoomForm onDone={close} />
      </BottomSheetHost>
    </>
  );
};

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignSelf: 'flex-start',
    alignItems: 'center',
    columnGap: 8,
    minHeight: 44,
    paddingHorizontal: 16,
  },
  form: { rowGap: 16, paddingTop: 8, paddingHorizontal: 16, paddingBottom: 16 },
});
