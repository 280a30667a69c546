/*
 * Draws a label with a star behind it unless `required` is false; it checks no input.
 */
import { RoleText } from '@tavreno/common/ui/text/RoleText';

interface RequiredLabelProps {
  label: string;
  required?: boolean;
}

export const RequiredLabel = ({ label, required = true }: RequiredLabelProps) => (
  <RoleText>
    {label}
    {required && <RoleText tone="danger"> *</RoleText>}
  </RoleText>
);
