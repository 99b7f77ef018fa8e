/*
 * Gives the shared drawer header the room-control colours, and lets a tap on the title close too.
 */
import { type DrawerHeaderProps, DrawerHeader as Header } from '#/widgets/DrawerHeader';
import { useControlColors } from './control-colors';

export function DrawerHeader(props: DrawerHeaderProps) {
  const { header, headerText } = useControlColors();
  return <Header {...props} color={header} textColor={headerText} onTitlePress={props.onClose} />;
}
