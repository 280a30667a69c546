/*
 * Fills the place of missing pictures with an icon and a short text, and on demand a button to ask
 * for photos. Pressing it hands the caller everything known about the home in one request; nothing
 * is sent from here.
 */
import ImageOff from 'lucide-react-native/icons/image-off';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { SERVICE_TYPE } from '../../../shared/constants/vocabulary';
import { EMPTY_STATE } from '../../../shared/constants/EMPTY_STATE';
import { PressArea } from '../../../ui/buttons/PressArea';
import { RoleText } from '../../../ui/text/RoleText';
import { useRoles } from '../../../ui/theme/DarkLook';
import type { Listing } from '../listingFields';

/** What somebody would like to see pictures of. */
export interface ImageRequest {
  /**
   * Filled from the slot's `id`.
   */
  propertyId?: string | number;
  type?: string;
  property: Listing;
  source?: string;
  /** Its seller can be asked in a chat. */
  useChatButton: boolean;
}

/**
 * Everything is optional: without props the slot is a plain placeholder with no button.
 */
interface RequestImageSlotProps {
  /** Whether the seller can be asked from here. */
  showNewReqBtn?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  id?: string | number;
  type?: string;
  handleRequestImageCTA?: (request: ImageRequest) => void;
  property?: Listing;
  source?: string;
  serviceName?: string;
}

/** In place of the pictures that a home doesn't have. */
export const RequestImageSlot = ({
  showNewReqBtn = false,
  containerStyle,
  id,
  type,
  handleRequestImageCTA = EMPTY_STATE.METHOD,
  property = {},
  source,
  serviceName,
}: RequestImageSlotProps) => {
  const { inset, quiet } = useRoles();
  // Any service but this one counts as having a chat, also when no service is named. The flag
  // picks the button's wording and travels with the request.
  const useChatButton = serviceName !== SERVICE_TYPE.PG_LC;
  return (
    <View style={[styles.slot, { backgroundColor: inset }, containerStyle]}>
      <ImageOff color={quiet} size={28} />
      <RoleText tone="quiet">No photos yet</RoleText>
      {showNewReqBtn && (
        <PressArea
          debounceTime={1000}
          hitSlop={12}
          onPress={() => handleRequestImageCTA({ propertyId: id, type, property, source, useChatButton })}
          testID="requestImages"
        >
          <RoleText tone="accent">{useChatButton ? 'Ask the seller for photos' : 'Request photos'}</RoleText>
        </PressArea>
      )}
    </View>
  );
};

/**
 * As high as the picture strip is by default, so cards with and without photos line up.
 */
const styles = StyleSheet.create({
  slot: { alignItems: 'center', justifyContent: 'center', gap: 6, height: 168 },
});
