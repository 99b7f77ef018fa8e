/*
 * Holds the state behind a request form: the fields being filled in and the pictures that were
 * signed. useRequestForm copies the node's fields once, asks the store for what they choose from,
 * and writes the jobs into them as they come in. useSignatures keeps one picture per field and
 * gives up the one it replaces.
 */
import { useEffect, useState } from 'react';
import type { GuestServiceNode } from '#/core/service-tree';
import { currentState, useAppDispatch, useAppSelector } from '#/core/state/store';
import { forgetPicture } from '#/platform/pictures/picture-files';
import { propertyActions } from '#/property/property-slice';
import type { SelectionField } from '#/widgets/form/form-field';
import { guestRequestActions } from '../guest-request-slice';
import { offerTypesOfWork, workingFields } from './working-fields';

function openFields(node?: GuestServiceNode) {
  const selections = (node?.data?.selections ?? []) as SelectionField[];
  return workingFields(selections, { title: currentState().account.info?.title });
}

/** The form's fields as they were when the screen opened; what they choose from comes in meanwhile. */
export function useRequestForm(node?: GuestServiceNode) {
  const dispatch = useAppDispatch();
  // The initialiser runs for the first render alone, so answers written into these objects
  // survive, and a later node or title does not reach them.
  const [fields] = useState(() => openFields(node));
  const typesOfWork = useAppSelector(
    ({ guestRequest }) => guestRequest.membershipOptionsPayload?.options?.type_of_work,
  );
  // Fills the options in place, so `fields` keeps its identity and the effect below does not run
  // again.
  offerTypesOfWork(fields, typesOfWork);

  useEffect(() => {
    dispatch(guestRequestActions.requestMembershipOptions());
    dispatch(propertyActions.requestStaffs());
    const types = fields.map(({ selection_type }) => selection_type);
    if (types.includes('text_input_room')) {
      dispatch(propertyActions.clearRoomNumbers());
      dispatch(propertyActions.requestRoomNumbers());
    }
    if (types.includes('text_input_location')) dispatch(propertyActions.requestLocations());
  }, [dispatch, fields]);

  return fields;
}

type Signatures = Partial<Record<number, string>>;

/** Where the pictures lie that were signed, by the position of the field. A new one takes the place of the earlier. */
export function useSignatures(returned?: { id?: number; signature: string }) {
  const [signatures, setSignatures] = useState<Signatures>({});
  const { id, signature } = returned ?? {};
  const earlier = id === undefined ? undefined : signatures[id];

  useEffect(() => {
    // Position 0 is a real field, hence the test against undefined. With 'a' held for field 0, a
    // returned 'b' forgets 'a' and takes its place; the effect then runs again, finds 'b' equal
    // and stops.
    if (id === undefined || !signature || signature === earlier) return;
    if (earlier) forgetPicture(earlier);
    setSignatures((held) => ({ ...held, [id]: signature }));
  }, [id, signature, earlier]);
  return signatures;
}
