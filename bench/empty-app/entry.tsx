// The yardstick for start-up: one empty screen on the app's navigation, state and GraphQL libraries.
import { ApolloClient, HttpLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { registerRootComponent } from 'expo';
import { observable } from 'mobx';
import { observer, Provider } from 'mobx-react';

/**
 * No screen here sends a query, so the client adds only what it costs to load and set up.
 */
const client = new ApolloClient({ cache: new InMemoryCache(), link: new HttpLink() });
const store = observable({ title: '首页' });
const Stack = createNativeStackNavigator();
const Tabs = createBottomTabNavigator();

/**
 * Draws nothing, which leaves the libraries as the work to be timed.
 */
const Empty = () => null;

/**
 * Reads `store.title` while rendering, so MobX has something to track, as `observer` is part of
 * the cost. The tab it draws is what `benchStart` waits for.
 */
const Root = observer(() => (
  <Tabs.Navigator screenOptions={{ headerShown: false }}>
    <Tabs.Screen name={store.title} component={Empty} />
  </Tabs.Navigator>
));

// The navigators have to stand inside `NavigationContainer`.
registerRootComponent(() => (
  <Provider store={store}>
    <ApolloProvider client={client}>
      <NavigationContainer>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="root" component={Root} />
        </Stack.Navigator>
      </NavigationContainer>
    </ApolloProvider>
  </Provider>
));
