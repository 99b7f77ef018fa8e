/*
 * Draws an underlined text input whose label moves between two places: inside the field while it
 * is empty and idle, above it otherwise. The text belongs to the parent, which gets it through
 * `onChangeText` and passes it back as `value`. Focus, the password's visibility and the label's
 * animation are kept here. Focus and blur run the animation between 0 and 1, and each render
 * combines it with `value` to place and size the label.
 */
import { type Ref, useEffect, useRef, useState } from 'react';
import {
  Animated,
  type ColorValue,
  type GestureResponderEvent,
  KeyboardAvoidingView,
  type StyleProp,
  StyleSheet,
  Text,
  TextInput,
  type TextInputProps,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { spokenName } from '#/i18n/spoken-names';
import { platformName } from '#/platform/device/device';
import { color } from '#/theme/color';
import { theme } from '#/theme/theme';
import { typography } from '#/theme/typography';
import { Icon } from '#/widgets/icons/Icon';
import { inputHeight, styles } from './SignupTextInput.styles';

type PressHandler = (event: GestureResponderEvent) => void;

/** An icon that can be pressed needs a name. */
type RightIcon =
  | { showIconRight?: false }
  | {
      /**
       * Drawing the icon takes both this flag and a name in `iconRight`.
       */
      showIconRight: boolean;
      iconRight?: string;
      iconRightLabel: string;
      iconColor?: ColorValue;
      iconRightPress?: PressHandler;
    };

/**
 * `RightIcon` is a union, so the component leaves its props together in `right`; checking
 * `right.showIconRight` then lets TypeScript narrow them.
 */
type Props = RightIcon &
  Pick<
    TextInputProps,
    'editable' | 'keyboardType' | 'maxLength' | 'autoCapitalize' | 'autoComplete' | 'returnKeyType' | 'onSubmitEditing'
  > & {
    /** For moving the focus here from another field. */
    inputRef?: Ref<TextInput>;
    value?: string;
    onChangeText?: (text: string) => void;
    onFocus?: () => void;
    onBlur?: () => void;
    /** The label, in the language it is to be read in. */
    placeholderText?: string;
    /**
     * When false, no label is drawn, but `placeholderText` still names the input for a screen
     * reader.
     */
    floatingLabelEnabled?: boolean;
    highlightColor?: string;
    /**
     * Colours the underline while the field has no focus; the resting label takes
     * `textDefaultColor`.
     */
    placeholderColor?: ColorValue;
    textDefaultColor?: string;
    textInputColor?: ColorValue;
    /**
     * Drawn behind the label only while that is raised, but part of the input's spoken name at all
     * times.
     */
    helperText?: string;
    password?: boolean;
    /**
     * Adds the button that toggles visibility; the text itself is hidden only if `password` is set
     * too.
     */
    enableEyeIcon?: boolean;
    eyeIconStyle?: StyleProp<ViewStyle>;
    eyeIconColor?: ColorValue;
    textStyle?: StyleProp<TextStyle>;
    textInputStyle?: StyleProp<TextStyle>;
    underlineSize?: number;
    /**
     * Replaces the default margin even when it is 0, since only `undefined` keeps the default.
     */
    marginTop?: number;
    isLandscape?: boolean;
    /**
     * Reserves a quarter of the width at the end; the button itself appears only with a
     * `textButtonRight`.
     */
    showButtonRight?: boolean;
    textButtonRight?: string;
    buttonRightPress?: PressHandler;
    primaryColor?: ColorValue;
    dropdownIcon?: boolean;
    /**
     * Gets the height of the input alone, without underline or margin.
     */
    returnHeight?: (height: number) => void;
  };

/**
 * The label's top at animation 0 and 1 while there is a text. With the fallback pair, a field that
 * mounts filled has its label at -15, as no animation has run yet, and a focus brings it to -5.
 */
const FILLED_LABEL_TOP = typography.style.signUp.floatTextInputTop ?? [-15, -5];
/**
 * The same for a field without a text: 15 at rest, -5 when raised, and 5 at an animation value of
 * 0.5.
 */
const EMPTY_LABEL_TOP = [15, -5];

/** An underlined field whose label rises out of it while it has the focus or a text. */
export function SignupTextInput({
  value,
  onChangeText,
  onFocus,
  onBlur,
  placeholderText = '',
  floatingLabelEnabled = true,
  highlightColor = color.primary,
  placeholderColor = color.placeholder,
  textDefaultColor = color.black,
  textInputColor = color.black,
  helperText,
  password,
  enableEyeIcon,
  eyeIconStyle,
  eyeIconColor = color.black,
  editable,
  keyboardType,
  maxLength,
  autoCapitalize = 'none',
  autoComplete,
  returnKeyType,
  onSubmitEditing,
  inputRef,
  textStyle,
  textInputStyle,
  underlineSize = 2,
  marginTop,
  isLandscape,
  showButtonRight,
  textButtonRight,
  buttonRightPress,
  primaryColor = color.primary,
  dropdownIcon,
  returnHeight,
  ...right
}: Props) {
  const [isFocused, setFocused] = useState(false);
  const [showPassword, setShowPassword] = useState(false);
  // The ref keeps one animated value for the component's whole life; a new one at each render
  // would throw the label back to its start.
  const labelAnimation = useRef(new Animated.Value(0)).current;
  // Switches the label's colour, its start offset and the helper text at once, while its top
  // follows the animation.
  const isRaised = isFocused || Boolean(value);

  // The native driver cannot animate layout properties such as `top`, nor `fontSize`, so the
  // animation runs in JavaScript.
  const moveLabel = (toValue: number, duration: number) =>
    Animated.timing(labelAnimation, { toValue, duration, useNativeDriver: false }).start();

  function focus() {
    setFocused(true);
    moveLabel(1, 150);
    onFocus?.();
  }

  function blur() {
    // With a text the animation stays at 1 and the label remains above it. Left empty, the field
    // lets the label sink back over 200 ms.
    if (!value) moveLabel(0, 200);
    setFocused(false);
    onBlur?.();
  }

  // The caller's style may be a nested array, so it is flattened to find the font size. Without
  // one, `inputHeight` falls back on its default.
  const height = inputHeight(StyleSheet.flatten(textInputStyle)?.fontSize);
  // There is no dependency list, so the height is reported after every render. A parent may store
  // the number, as setting an equal state lets React stop; storing a fresh object each time would
  // render without end.
  useEffect(() => returnHeight?.(height));

  // Maps the animation's 0 to 1 onto a pair of numbers: `between([15, 10])` gives 12.5 at 0.5.
  const between = (outputRange: number[]) => labelAnimation.interpolate({ inputRange: [0, 1], outputRange });

  // In the input's style, `textInputStyle` overrides `styles.input`, but the colour and the height
  // come last and win, so the height on screen is the one given to `returnHeight`. The drawn label
  // is hidden from screen readers because the input has the same words in its `aria-label`, which
  // would otherwise be read twice. With a text, the label's size is fixed at 10 and no longer
  // follows the animation.
  return (
    <KeyboardAvoidingView style={styles.keyboard} behavior={platformName === 'ios' ? 'padding' : 'height'}>
      <View style={[styles.field, marginTop !== undefined && { marginTop }]}>
        <View style={[styles.inner, isLandscape && styles.landscape]}>
          {floatingLabelEnabled && (
            <Animated.Text
              aria-hidden
              maxFontSizeMultiplier={1}
              style={[
                styles.label,
                {
                  top: between(value ? FILLED_LABEL_TOP : EMPTY_LABEL_TOP),
                  fontSize: value ? 10 : between([15, 10]),
                  color: isRaised ? highlightColor : textDefaultColor,
                  start: isRaised ? 4 : 0,
                },
              ]}
            >
              {placeholderText}
              {helperText && isRaised ? <Text style={styles.helper}>{helperText}</Text> : null}
            </Animated.Text>
          )}
          <View>
            <View style={[enableEyeIcon && styles.besideEye, showButtonRight && styles.besideRightBox]}>
              <TextInput
                ref={inputRef}
                testID="textInput"
                aria-label={[placeholderText, helperText].filter(Boolean).join(' ')}
                value={value}
                onChangeText={onChangeText}
                onFocus={focus}
                onBlur={blur}
                editable={editable}
                keyboardType={keyboardType}
                maxLength={maxLength}
                autoCapitalize={autoCapitalize}
                autoComplete={autoComplete}
                returnKeyType={returnKeyType}
                onSubmitEditing={onSubmitEditing}
                autoCorrect={false}
                secureTextEntry={password && !showPassword}
                maxFontSizeMultiplier={1}
                style={[textStyle, styles.input, textInputStyle, { color: textInputColor, height }]}
              />
            </View>
            <View style={{ height: underlineSize, backgroundColor: isFocused ? highlightColor : placeholderColor }} />
            {enableEyeIcon && (
              <View style={eyeIconStyle}>
                <TouchableOpacity
                  role="button"
                  aria-label={spokenName(showPassword ? 'hidePassword' : 'showPassword')}
                  style={styles.eye}
                  onPress={() => setShowPassword(!showPassword)}
                >
                  <Icon
                    name={showPassword ? 'eye' : 'eye-slash'}
                    size={theme.normal.large.fontSize}
                    color={eyeIconColor}
                  />
                </TouchableOpacity>
              </View>
            )}
            {dropdownIcon && (
              <View style={styles.dropdown}>
                <Icon name="chevron-down" size={theme.normal.small.fontSize} color={color.blackOpacity60Percent} />
              </View>
            )}
            {showButtonRight && (
              <View style={styles.rightBox}>
                {textButtonRight ? (
                  <TouchableOpacity
                    role="button"
                    style={[styles.rightButton, { backgroundColor: primaryColor }]}
                    onPress={buttonRightPress}
                  >
                    <Text numberOfLines={1} maxFontSizeMultiplier={1} style={styles.rightButtonText}>
                      {textButtonRight}
                    </Text>
                  </TouchableOpacity>
                ) : null}
              </View>
            )}
            {right.showIconRight && right.iconRight ? (
              <TouchableOpacity
                role="button"
                aria-label={right.iconRightLabel}
                style={styles.rightIcon}
                onPress={right.iconRightPress}
              >
                <Icon
                  type="ion-icon"
                  name={right.iconRight}
                  size={theme.heightIcon}
                  color={right.iconColor ?? color.blackOpacity50Percent}
                />
              </TouchableOpacity>
            ) : null}
          </View>
        </View>
      </View>
    </KeyboardAvoidingView>
  );
}
