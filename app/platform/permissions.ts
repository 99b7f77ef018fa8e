/*
 * Looks up and requests the device's permissions through one table of functions, found by the kind
 * of permission.
 */
import * as ImagePicker from 'expo-image-picker';
import * as Location from 'expo-location';

export type PermissionKind = 'gallery' | 'camera' | 'location';

/**
 * Each pair is read by its place: 0 only looks up the present state, 1 may put the question to the
 * person. Swapped, a mere check would ask.
 */
const kits = {
  gallery: [ImagePicker.getMediaLibraryPermissionsAsync, ImagePicker.requestMediaLibraryPermissionsAsync],
  camera: [ImagePicker.getCameraPermissionsAsync, ImagePicker.requestCameraPermissionsAsync],
  location: [Location.getForegroundPermissionsAsync, Location.requestForegroundPermissionsAsync],
} as const;

export const checkPermission = async (kind: PermissionKind) => (await kits[kind][0]()).granted;
export const requestPermission = async (kind: PermissionKind) => (await kits[kind][1]()).granted;
/** Once refused for good, only the device's settings can allow it. */
export const canBeAsked = async (kind: PermissionKind) => (await kits[kind][0]()).canAskAgain;
