import { Share } from 'react-native';

export interface Shared {
  title: string;
  message: string;
  /** Above the apps to choose from. */
  chooserTitle?: string;
  tintColor?: string;
}

/** Opens the system's own sheet; what the person does there stays there. */
export const share = ({ title, message, chooserTitle, tintColor }: Shared) =>
  Share.share({ title, message }, { subject: title, dialogTitle: chooserTitle, tintColor }).then(
    () => {},
    () => {},
  );
