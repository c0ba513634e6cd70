import { useNavigation } from '@react-navigation/native';
import type { ReactElement } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { DiscussionBar } from '@/features/hubPage';
import { shareText } from '@/platform/share';
import { ContentHeader } from '@/ui/headers/ContentHeader';
import { WebDisplay } from '@/ui/html/WebDisplay';
import { Icons } from '@/ui/icons/Icons';
import { RemoteImage } from '@/ui/images/RemoteImage';
import { Container } from '@/ui/layout/Container';
import { DetaileNewsSkeleton } from '@/ui/loading/DetaileNewsSkeleton';
import { Empty } from '@/ui/states/Empty';

/** What `WebDisplay` leaves free beside the text. */
export const READING_SIDE = 15;

type Props = {
  title: string;
  /** Of its web page; without one there is nothing to share. */
  shareLink?: string;
  /** Undefined while it loads or when it has failed. */
  text?: { html: string; link: string; imageUrl: string; topicId?: number; comments?: number };
  isFetching: boolean;
  retry: () => void;
  /** Between the picture and the text, and after the text. */
  header: ReactElement;
  footer?: ReactElement;
};

/** The page of one article or piece of news. */
export const ReadingPage = ({ title, shareLink, text, isFetching, retry, header, footer }: Props) => {
  const navigation = useNavigation();
  const { width } = useWindowDimensions();
  const { color } = useTheme();
  const { value } = useTranlator();
  const noPicture = <Icons.LogoIcon width={50} height={50} fill={color.COLOR_TEXT_100} />;

  const renderBody = () => {
    if (!text) {
      return isFetching ? (
        <DetaileNewsSkeleton />
      ) : (
        <Empty showIcon description={value.server_error} tryAgain={retry} />
      );
    }
    return (
      <>
        <WebDisplay
          virtualized
          html={text.html}
          baseUrl={text.link || undefined}
          width={width - 2 * READING_SIDE}
          header={
            <>
              <RemoteImage
                source={text.imageUrl}
                placeholder={noPicture}
                fallbackComponent={noPicture}
                style={[styles.picture, { backgroundColor: color.COLOR_BACKGROUND_IMAGE }]}
              />
              {header}
            </>
          }
          footer={<View style={styles.end}>{footer}</View>}
        />
        {text.topicId && <DiscussionBar topicId={text.topicId} comments={text.comments} />}
      </>
    );
  };

  return (
    <Container>
      <ContentHeader
        isBack
        navigation={navigation}
        title={title}
        pressShare={shareLink ? () => void shareText(shareLink) : undefined}
      />
      {renderBody()}
    </Container>
  );
};

const styles = StyleSheet.create({
  picture: { height: 210 },
  end: { paddingBottom: 30 },
});
