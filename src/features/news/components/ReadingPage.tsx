import { useNavigation } from '@react-navigation/native';
import type { ReactElement } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { DiscussionBar } from '@/features/hubPage';
import { shareText } from '@/platform/share';
import { WebDisplay } from '@/ui/html/WebDisplay';
import { Container } from '@/ui/layout/Container';
import { Empty } from '@/ui/states/Empty';

import { ContentHeader } from './ContentHeader';
import { DetaileNewsSkeleton } from './DetaileNewsSkeleton';
import { HeadPicture } from './HeadPicture';

/** What `WebDisplay` leaves free beside the text. */
export const READING_SIDE = 15;

type Props = {
  title: string;
  /** Of its web page; without one there is nothing to share. */
  shareLink?: string;
  /** Undefined while it loads or when it has failed. */
  text?: { html: string; link: string; imageUrl: string; topicId?: number; comments?: number };
  isFetching: boolean;
  /** Why there is no text. */
  failure: unknown;
  retry: () => void;
  /** Says what the picture at the head shows, which then opens full screen. */
  pictureLabel?: string;
  /** Between the picture and the text, and after the text. */
  header: ReactElement;
  footer?: ReactElement;
};

/** The page of one article or piece of news. */
export const ReadingPage = ({
  title,
  shareLink,
  text,
  isFetching,
  failure,
  retry,
  pictureLabel,
  header,
  footer,
}: Props) => {
  const navigation = useNavigation();
  const { width } = useWindowDimensions();
  const { value } = useTranlator();

  const renderBody = () => {
    if (!text) {
      return isFetching ? (
        <DetaileNewsSkeleton />
      ) : (
        <Empty showIcon failure={failure} description={value.server_error} tryAgain={retry} />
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
              <HeadPicture address={text.imageUrl} label={pictureLabel} />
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

const styles = StyleSheet.create({ end: { paddingBottom: 30 } });
