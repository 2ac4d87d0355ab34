import { AppImage, AppText, Icon, type Theme, useStyledTheme } from 'design-system';
import { StyleSheet, View } from 'react-native';
import { SoftRadialBackground } from '#/widgets/SoftRadialBackground';

const PHOTO_SIZE = 64;

interface InstructorHeaderProps {
  name?: string;
  field?: string;
  degree?: string;
  profilePic?: string;
}

export function InstructorHeader({ name, field, degree, profilePic }: InstructorHeaderProps) {
  const styles = useStyledTheme(createInstructorHeaderStyles);
  return (
    <View style={styles.header}>
      <SoftRadialBackground />
      <View style={styles.photo}>
        {profilePic ? (
          <AppImage source={profilePic} resizeMode="cover" style={StyleSheet.absoluteFill} />
        ) : (
          <Icon name="Profile" size={32} color="onBrandLight" />
        )}
      </View>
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

const createInstructorHeaderStyles = ({ color, radius, spacing }: Theme) =>
  StyleSheet.create({
    header: { alignItems: 'center', gap: spacing.sds_16, padding: spacing.sds_24 },
    photo: {
      width: PHOTO_SIZE,
      height: PHOTO_SIZE,
      alignItems: 'center',
      justifyContent: 'center',
      overflow: 'hidden',
      borderWidth: 2,
      borderColor: color.border.brand,
      borderRadius: radius.full,
      backgroundColor: color.bg.brandLight,
    },
  });
