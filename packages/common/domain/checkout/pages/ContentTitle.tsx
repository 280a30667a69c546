import type { StyleProp, TextStyle } from 'react-native';
import { RoleText } from '../../../ui/text/RoleText';

interface ContentTitleProps {
  title?: string;
  style?: StyleProp<TextStyle>;
}

/** Names a part of a checkout page. */
export const ContentTitle = ({ title = '', style }: ContentTitleProps) => (
  <RoleText kind="heading" style={style}>
    {title}
  </RoleText>
);
