import { Switch, type SwitchProps } from 'react-native';
import { color } from '#/theme/color';

interface Props extends Pick<SwitchProps, 'disabled'> {
  label?: string;
  value: boolean;
  /** Of the track while it is on. */
  tint?: string;
  onChange: (value: boolean) => void;
}

/** A browser has a colour of its own for a thumb that is on. */
const THUMB_IN_BROWSER = { activeThumbColor: color.white };

export const OnOffSwitch = ({ label, tint = color.primary, onChange, ...props }: Props) => (
  <Switch
    {...props}
    {...THUMB_IN_BROWSER}
    aria-label={label}
    thumbColor={color.white}
    trackColor={{ false: color.tabGrayColor, true: tint }}
    onValueChange={onChange}
  />
);
