/*
 * Draws the top of an instructor's page: a round-glow background, the photo, the name and up to
 * two lines below it. It is given plain values, not a profile, and keeps no state.
 */
import { AppImage, AppText, Icon, type Theme, useStyledTheme } from 'design-system';
import { StyleSheet, View } from 'react-native';
import { Plate } from '#/widgets/Plate';
import { SoftRadialBackground } from '#/widgets/SoftRadialBackground';

const PHOTO_SIZE = 64;

interface InstructorHeaderProps {
  name?: string;
  field?: string;
  degree?: string;
  /**
   * Without a picture the Profile icon is drawn in the same plate, so the header keeps its height.
   */
  profilePic?: string;
}

export function InstructorHeader({ name, field, degree, profilePic }: InstructorHeaderProps) {
  const styles = useStyledTheme(createInstructorHeaderStyles);
  // The background comes first so that the rest is painted over it. Field and degree share one
  // mapping, and an undefined one is skipped. Their keys include the index because both texts may
  // be the same.
  return (
    <View style={styles.header}>
      <SoftRadialBackground />
      <Plate size={PHOTO_SIZE} color="brandLight" style={styles.photo}>
        {profilePic ? (
          <AppImage source={profilePic} resizeMode="cover" style={StyleSheet.absoluteFill} />
        ) : (
          <Icon name="Profile" size={32} color="onBrandLight" />
        )}
      </Plate>
      <AppText variant="Headline_sm" textAlign="center">
        {name}
      </AppText>
      {[field, degree].map(
        (text, index) =>
          text && (
            <AppText
              key={`${index} ${text}`}
              variant="Body_sm"
              color="secondary"
              textAlign="center"
            >
              {text}
            </AppText>
          ),
      )}
    </View>
  );
}

const createInstructorHeaderStyles = ({ color, spacing }: Theme) =>
  StyleSheet.create({
    header: { alignItems: 'center', gap: spacing.sds_16, padding: spacing.sds_24 },
    photo: { borderWidth: 2, borderColor: color.border.brand },
  });
