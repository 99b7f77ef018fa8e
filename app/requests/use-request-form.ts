import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import type { GuestServiceNode } from '#/core/service-tree';
import { currentState, useAppDispatch } from '#/core/store';
import { propertyActions } from '#/property/property-slice';
import type { SelectionField } from '#/widgets/form/form-field';
import { guestRequestActions } from './guest-request-slice';
import { workingFields } from './working-fields';

/** True while the phone's own keyboard covers the lower part of the screen. */
export function useKeyboardShown() {
  const [isShown, setShown] = useState(false);
  useEffect(() => {
    const listeners = [
      Keyboard.addListener('keyboardDidShow', () => setShown(true)),
      Keyboard.addListener('keyboardDidHide', () => setShown(false)),
    ];
    return () => {
      for (const listener of listeners) listener.remove();
    };
  }, []);
  return isShown;
}

function openFields(node?: GuestServiceNode) {
  const { account, guestRequest, property } = currentState();
  const selections = (node?.data?.selections ?? []) as SelectionField[];
  return {
    fields: workingFields(selections, {
      title: account.info?.title,
      typesOfWork: guestRequest.membershipOptionsPayload?.options?.type_of_work,
    }),
    defaultusers: property.requestStaffsPayload?.default_users ?? [],
  };
}

/** The form as it was when the screen opened, and everything that it is going to need. */
export function useRequestForm(node?: GuestServiceNode) {
  const dispatch = useAppDispatch();
  const [form] = useState(() => openFields(node));

  useEffect(() => {
    dispatch(guestRequestActions.requestMembershipOptions());
    dispatch(propertyActions.requestStaffs());
    const types = form.fields.map(({ selection_type }) => selection_type);
    if (types.includes('text_input_room')) {
      dispatch(propertyActions.clearRoomNumbers());
      dispatch(propertyActions.requestRoomNumbers());
    }
    if (types.includes('text_input_location')) dispatch(propertyActions.requestLocations());
  }, [dispatch, form]);

  return form;
}
