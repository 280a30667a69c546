/*
 * Draws a row toggle for sharing the listing with agents, whose state lives in the store and not
 * in the component.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { Toggle } from '@tavreno/common/domain/search/filters/Toggle';
import { useSellerDispatch } from '../../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../../shared/state/useSellerSelector';
import { PropertyDetailsSelectors } from '../../state/PropertyDetailsSelectors';
import { PropertyDetailsActions } from '../../state/uploadPropertyActions';

interface ShareWithAgentsCheckboxProps {
  title?: string;
  style?: StyleProp<ViewStyle>;
}

export const ShareWithAgentsCheckbox = ({ title = '', style }: ShareWithAgentsCheckboxProps) => {
  const dispatch = useSellerDispatch();
  // A press dispatches the opposite of this value as an explicit true or false, so the action sets
  // a state and need not know the earlier one.
  const isShared = useSellerSelector(PropertyDetailsSelectors.getShareListingWithAgentsPD);
  return (
    <Toggle
      isChosen={isShared}
      label={title}
      mode="row"
      onPress={() => dispatch(PropertyDetailsActions.shareListingWithAgent(!isShared))}
      style={style}
      testID="uploadShareWithAgents"
    />
  );
};
