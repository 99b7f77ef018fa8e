/*
 * Lets a guest choose a member of staff from the search popup, and shows the usual one until then.
 * The choice splits in two: name, picture and status become the field's value through onChange,
 * while the id goes to the form through staffId. The usual person is never written into the value;
 * the form hears of that name through validDefault.
 */
import { useEffect } from 'react';
import type { Id } from '#/core/records';
import { navigate } from '#/navigation/navigation-service';
import { StaffAvatar } from '#/widgets/StaffAvatar';
import { defaultStaff, usualStaff } from '../default-staff';
import type { FieldKind } from '../form-field';
import { ChosenLine } from '../parts/ChosenLine';

interface Chosen {
  name: string;
  /**
   * Null hides the avatar altogether; undefined or "" falls back to the usual avatar.
   */
  picture?: string | null;
  status?: string;
}

export const staff: FieldKind<Chosen | undefined> = {
  // Only a chosen name or the field's own default is sent here, not the usual person's name.
  answer: (field, chosen) => ({ values: chosen?.name ?? String(field.default ?? '') }),
  // A usual person with a first name is enough, even while values is "".
  isFilled: ({ values }, _chosen, form) => Boolean(values || defaultStaff(form).first_name),

  Field({ field, value, onChange, form, label }) {
    const usual = defaultStaff(form);
    const { validDefault, staffId } = form;

    // Runs on mount and again when the usual first name changes, with "" when there is none. A new
    // validDefault alone does not run it again.
    useEffect(() => {
      validDefault?.(usual.first_name ?? '');
    }, [usual.first_name]);

    // The popup calls this with its arguments in this order, so the order must not change.
    function choose(name: string, userId?: Id, picture?: string | null, status?: string) {
      onChange({ name, picture, status });
      staffId?.(userId);
    }

    const open = () =>
      navigate('PopupSearchModal', {
        type: 'text_input_staff',
        keyboardType: 'default',
        onPress: choose,
        rowData: field,
        autoStaff: usualStaff(form),
        isLandscape: form.isLandscape,
      });

    const name = value?.name ?? [usual.first_name, usual.last_name].filter(Boolean).join(' ');
    const picture = value?.picture || usual.avatar;
    const status = value?.status || usual.status;
    return (
      <ChosenLine label={label} text={name} onPress={open}>
        {value?.picture !== null && <StaffAvatar avatar={picture} status={status} />}
      </ChosenLine>
    );
  },
};
