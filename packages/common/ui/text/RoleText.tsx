import { useRoles } from '../theme/DarkLook';
import { TEXT_STYLES, type Roles } from '../theme/roles';
import type { BaseTextProps } from './BaseText';
import { BaseText } from './BaseText';

interface RoleTextProps extends Omit<BaseTextProps, 'look'> {
  kind?: keyof typeof TEXT_STYLES;
  tone?: keyof Pick<Roles, 'text' | 'quiet' | 'accent' | 'success' | 'danger'>;
}

/** A text by what it is for. To a screen reader titles and headings are headers. */
export const RoleText = ({ kind = 'body', tone = 'text', ...rest }: RoleTextProps) => {
  const roles = useRoles();
  const isHeader = kind === 'title' || kind === 'heading';
  return (
    <BaseText
      accessibilityRole={isHeader ? 'header' : undefined}
      {...rest}
      look={[TEXT_STYLES[kind], { color: roles[tone] }]}
    />
  );
};
